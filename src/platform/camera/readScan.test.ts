import { readScan } from './readScan';

test.each([
  [{ type: 'ean13', data: '036000291452' }, 'ean13', '0036000291452'],
  [{ type: 'upc_a', data: '036000291452' }, 'ean13', '0036000291452'],
  [{ type: 'ean13', data: '5412345678908' }, 'ean13', '5412345678908'],
  [{ type: 'code128', data: '036000291452' }, 'code128', '036000291452'],
  [{ type: 'qr', data: 'example.org', raw: 'URL:example.org' }, 'qr', 'URL:example.org'],
])('%j is read as %s %s', (scan, type, data) => expect(readScan(scan)).toEqual({ type, data }));
