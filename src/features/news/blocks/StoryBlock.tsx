import type { NewsStory } from '../article';
import { ImageBlock, LinkList, PrimaryActionBlock, TextBlock } from './simpleBlocks';
import { TeaserBlock } from './TeaserBlock';
import { VideoBlock } from './VideoBlock';

export function StoryBlock({ story, testID }: { story: NewsStory; testID?: string }) {
  switch (story.type) {
    case 'text':
      return <TextBlock story={story} testID={testID} />;
    case 'linkList':
      return <LinkList story={story} testID={testID} />;
    case 'image':
      return <ImageBlock story={story} testID={testID} />;
    case 'video':
      return <VideoBlock story={story} testID={testID} />;
    case 'teaser':
      return <TeaserBlock story={story} testID={testID} />;
    case 'primaryActionButton':
      return <PrimaryActionBlock story={story} testID={testID} />;
  }
}
