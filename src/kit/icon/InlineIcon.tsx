import { useKsUiContext } from '@/kit/context';
import { Text } from '@/platform/text';

import { findGlyph, type IconName } from './glyphs';

type Props = { name: IconName; size: number; side: 'before' | 'after' };

const NO_BREAK_SPACE = '\u00A0';

/** An icon that wraps together with the word beside it. It is a character in the text: a view would wrap alone. */
export function InlineIcon({ name, size, side }: Props) {
  const glyph = findGlyph(name, useKsUiContext().icons);
  if (!glyph) return null;
  return (
    <Text aria-hidden>
      {side === 'after' && NO_BREAK_SPACE}
      <Text
        style={{ fontFamily: glyph.fontFamily, fontSize: size, fontStyle: 'normal', fontWeight: 'normal' }}
      >
        {glyph.character}
      </Text>
      {side === 'before' && NO_BREAK_SPACE}
    </Text>
  );
}
