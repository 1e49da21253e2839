import { BwipjsRenderer } from './BwipjsRenderer';

const samples = {
  code128: 'Kaart-0042/b',
  code39: 'BIB-123456',
  ean8: '96385074',
  ean13: '5412345678908',
  datamatrix: '1;85073003328;592123456789;20300131;20200131',
  qrcode: 'BEGIN:VCARD\nFN:Zoë Céline\nEND:VCARD',
};

export default [
  ...Object.entries(samples).map(([bcid, text]) => ({
    title: bcid,
    render: () => <BwipjsRenderer bcid={bcid} text={text} accessibilityLabel={text} testID={bcid} />,
  })),
  { title: 'Letters in ean8: niets', render: () => <BwipjsRenderer bcid="ean8" text="abc" /> },
];
