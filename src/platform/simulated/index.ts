import './phone';

export { keepStartOverRestart, startedWith } from './start';
export * from './world';
