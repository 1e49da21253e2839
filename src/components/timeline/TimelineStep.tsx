import { useLinking } from '@/components/hooks';
import { Step, type StepProps } from '@/kit/step/Step';

type Props = Pick<StepProps, 'title' | 'body' | 'date' | 'linkName' | 'linkUrl' | 'testID'>;

/** A dated step whose link can open a screen or a single-sign-on page. */
export const TimelineStep = (props: Props) => <Step {...props} openLink={useLinking().openURL} />;
