import { useLinking } from '@/components/hooks';
import { Step, type StepProps } from '@/kit/step/Step';

type Props = Pick<StepProps, 'title' | 'body' | 'date' | 'linkName' | 'linkUrl' | 'testID'>;

/** A dated step whose link may lead to a page of the app, or to one that knows the citizen. */
export const TimelineStep = (props: Props) => <Step {...props} openLink={useLinking().openURL} />;
