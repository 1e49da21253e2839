import RenderHTML, {
  defaultHTMLElementModels as models,
  HTMLContentModel,
  HTMLElementModel,
  type Text as DomText,
} from '@native-html/render';
import { useWindowDimensions, View } from 'react-native';

import { oncePerTap } from '@/kit/base/doubleTap';
import { pressByKey } from '@/kit/base/pressByKey';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { MAX_FONTSIZE_MULTIPLIER } from '@/platform/text';
import { breakLongWords } from '@/platform/text/longWords';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { openOutside } from '@/shared/openOutside';

import { cleanElement } from './cleanHtml';
import { useEnlarged } from './enlarge';
import { classStyles, tagStyles } from './htmlStyles';
import { Quote } from './Quote';

type Props = { html: string; isIntro?: boolean; testID?: string };

/** Renders untrusted HTML in the app's text styles. Its links are checked like any other external URL. */
export function Html({ html, isIntro, testID }: Props) {
  const context = useKsUiContext();
  const multiplier = useFontSizeMultiplier();
  const { normalNames, italicNames } = ksUiTheme.fonts(context.tenant);
  const visitors = {
    onElement: cleanElement,
    onText: (node: DomText) => void (node.data = breakLongWords(node.data, multiplier)),
  };
  return (
    <View testID={testID}>
      <RenderHTML
        source={{ html }}
        contentWidth={useWindowDimensions().width}
        tagsStyles={useEnlarged(tagStyles({ ...context, multiplier, isIntro }))}
        classesStyles={classStyles}
        systemFonts={[...normalNames, ...italicNames]}
        defaultTextProps={textProps}
        renderers={renderers}
        renderersProps={renderersProps}
        customHTMLElementModels={elementModels}
        domVisitors={visitors}
        enableCSSInlineProcessing={false}
        enableExperimentalBRCollapsing
      />
    </View>
  );
}

// The library rebuilds its engine when one of these changes identity.
const textProps = { maxFontSizeMultiplier: MAX_FONTSIZE_MULTIPLIER };
const renderers = { blockquote: Quote };
const renderersProps = {
  a: { onPress: oncePerTap((_event, href: string) => openOutside(href)) },
};
const ofLevel = (level: number) => ({
  reactNativeProps: { native: { role: 'heading' as const, ...{ 'aria-level': level } } },
});
const elementModels = {
  h1: models.h1.extend(ofLevel(1)),
  h2: models.h2.extend(ofLevel(2)),
  h3: models.h3.extend(ofLevel(3)),
  h4: models.h4.extend(ofLevel(4)),
  h5: models.h5.extend(ofLevel(5)),
  h6: models.h6.extend(ofLevel(6)),
  a: models.a.extend({ reactNativeProps: { text: pressByKey } }),
  // A word processor leaves these behind.
  'o:p': HTMLElementModel.fromCustomModel({ tagName: 'o:p', contentModel: HTMLContentModel.textual }),
};
