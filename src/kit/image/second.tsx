import { tID } from '@/shared/testId';

import { Image, type ImageProps } from './Image';

/** Takes its parent's `testID`. */
export const SecondImage = (props: ImageProps) => <Image {...props} {...tID('image', props)} />;
