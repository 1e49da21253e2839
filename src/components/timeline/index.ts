export { TimelineStep as KsUiStep } from './TimelineStep';
