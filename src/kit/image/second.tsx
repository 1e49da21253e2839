import { tID } from '@/shared/testId';

import { Image, type ImageProps } from './Image';

/** Its `testID` is that of what it belongs to. */
export const SecondImage = (props: ImageProps) => <Image {...props} {...tID('image', props)} />;
