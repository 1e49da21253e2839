import './phone';

export { showDialog } from './dialog';
export * from './prompts';
export { keepStartOverRestart, startedWith } from './start';
export * from './world';
