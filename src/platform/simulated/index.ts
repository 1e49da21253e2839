import './phone';

export { showDialog } from './dialog';
export * as disk from './disk';
export * from './prompts';
export * as samples from './samples';
export { keepStartOverRestart, startedWith } from './start';
export * from './world';
