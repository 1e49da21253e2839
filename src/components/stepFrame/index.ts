export { StepFrame, type StepFrameProps } from './StepFrame';
