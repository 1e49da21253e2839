import { useState } from 'react';

import { checkboxOptions } from '@/components/filter';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { useDraft } from '@/shared/hooks/useDraft';

import { PreferencesModal } from './PreferencesModal';
import { PreferencesTeaser } from './PreferencesTeaser';

const groups = {
  Categorie: ['Bestuur', 'Cultuur', 'Jeugd', 'Milieu', 'Mobiliteit', 'Onderwijs', 'Sport', 'Wonen'],
  Bron: ['Kestrische Overheid'],
};

function Example() {
  const [isOpen, modal] = useBoolean();
  const [stored, setStored] = useState<string[]>([]);
  const [draft, setDraft] = useDraft(stored, isOpen);
  return (
    <>
      <PreferencesTeaser
        title="Uw persoonlijk nieuwsoverzicht"
        bodyText="Blijf op de hoogte van wat u interesseert."
        bodyLink={{ title: 'Duid uw voorkeuren aan', accessibilityRole: 'button', onPress: modal.on }}
      />
      <PreferencesModal
        visible={isOpen}
        intro="Duid de onderwerpen aan die u interesseren. Op basis hiervan wordt een persoonlijk nieuwsoverzicht samengesteld."
        preferences={Object.entries(groups).map(([title, labels]) => ({
          title,
          items: checkboxOptions(
            labels.map((label) => ({ key: label, label })),
            draft,
            setDraft,
          ),
        }))}
        onPressClose={modal.off}
        onPressClear={() => setDraft([])}
        onPressSave={() => {
          setStored(draft);
          modal.off();
        }}
      />
    </>
  );
}

export default [
  { title: 'Uitnodiging en voorkeuren', render: () => <Example /> },
  {
    title: 'Met een externe link',
    render: () => (
      <PreferencesTeaser
        title="Niet gevonden wat u zocht?"
        bodyLink={{
          title: 'Ontdek het volledige jobaanbod op jobra.example',
          external: true,
          onPress: () => undefined,
        }}
        modHideDivider
      />
    ),
  },
];
