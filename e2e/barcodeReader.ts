// An independent barcode reader, with its WebAssembly loaded from disk.
import { readFile } from 'node:fs/promises';

import { prepareZXingModule } from 'zxing-wasm/reader';

const wasm = await readFile(new URL(import.meta.resolve('zxing-wasm/reader/zxing_reader.wasm')));
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });

export { readBarcodes } from 'zxing-wasm/reader';
