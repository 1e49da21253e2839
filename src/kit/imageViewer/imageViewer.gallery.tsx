import { Button } from '@/kit/button/Button';
import { useBoolean } from '@/shared/hooks/useBoolean';

import { ImageViewer } from './ImageViewer';

const images = ['teal', 'tomato'].map((color) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><path d="M0 0h400v300H0z" fill="${color}"/><circle cx="200" cy="150" r="80" fill="white"/></svg>`,
  )}`,
}));

function Example() {
  const [visible, { on, off }] = useBoolean();
  return (
    <>
      <Button onPress={on}>Toon de afbeeldingen</Button>
      <ImageViewer images={images} visible={visible} onRequestClose={off} />
    </>
  );
}

export default [{ title: 'Twee afbeeldingen', render: () => <Example /> }];
