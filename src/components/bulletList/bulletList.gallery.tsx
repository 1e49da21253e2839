import { KsUiLink } from '@/kit/second';
import { textStyles } from '@/theme';

import { BulletList } from './BulletList';

export default [
  {
    title: 'Opsomming',
    render: () => (
      <BulletList
        items={[
          'Breng uw identiteitskaart mee.',
          'Kom tien minuten voor uw afspraak naar het gemeentehuis, zodat u zich eerst kunt aanmelden.',
          <KsUiLink
            key="link"
            modInline
            accessibilityLabel="Bekijk de openingsuren"
            onPress={() => undefined}
          >
            Bekijk de openingsuren
          </KsUiLink>,
        ]}
      />
    ),
  },
  {
    title: 'Met kleine tekst',
    render: () => (
      <BulletList textStyle={textStyles['body-xsmall']} items={['Uw berichten', 'Uw bewaarde documenten']} />
    ),
  },
];
