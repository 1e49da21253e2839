import './phone';

export { keepStartOverRestart, startedWith } from './start';
export { useValue } from './value';
export * from './world';
