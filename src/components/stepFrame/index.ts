export { askToCancel } from './askToCancel';
export { StepFrame, type StepFrameProps } from './StepFrame';
