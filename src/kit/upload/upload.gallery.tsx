import { Upload, type UploadProps } from './Upload';

const Example = (props: UploadProps) => (
  <Upload
    attachmentLinkLabel="Kies een bestand"
    infoLabel="(pdf of foto, hoogstens 10 MB)"
    accessibilityLabel="Kies een bestand, pdf of foto, hoogstens 10 MB"
    {...props}
  />
);

export default [
  { title: 'Bijlage', render: () => <Example /> },
  { title: 'Fout', render: () => <Example modError /> },
  { title: 'Uitgeschakeld', render: () => <Example modDisabled /> },
];
