import { add, answers, ask, system, unlockPrompts } from '../simulated';
import type { Biometrics } from './types';

export const checkBiometry: Biometrics['checkBiometry'] = async () =>
  answers.biometry ?? (system.get() === 'ios' ? 'FaceID' : 'Biometrics');

export const authenticate: Biometrics['authenticate'] = async (title) => {
  const biometry = await checkBiometry();
  if (biometry === 'none_enrolled' || biometry === 'none_available') {
    throw new Error('The unlock prompt failed: not_enrolled');
  }
  add(unlockPrompts, title);
  const answer = await ask('unlock', {
    title,
    message: 'Een telefoon vraagt hier uw gezicht, vingerafdruk of toegangscode.',
    choices: [
      { label: 'Ontgrendelen', answer: 'passed' },
      { label: 'Annuleren', answer: 'cancelled' },
    ],
    dismissal: { answer: 'cancelled' },
  });
  if (answer === 'failed') throw new Error('The unlock prompt failed: lockout');
  return answer === 'passed';
};
