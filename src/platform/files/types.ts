/**
 * A path is absolute and literal ("/…/100% é.pdf"): never encode or decode it. A location is a path or a URL, as
 * pickers and other apps give them: "file://" (percent-encoded), "content://" on Android, or a base64 "data:" URL.
 */
export type FileLocation = string;

export type FileEntry = {
  filename: string;
  path: string;
  type: 'file' | 'directory';
  /** In bytes. */
  size: number;
  /** In milliseconds since the epoch. */
  lastModified: number;
};

/** Without `overwrite`, an existing file at the destination makes the operation fail. */
export type WriteOptions = { overwrite?: boolean };

/** Writing creates missing folders, and leaves no partial file when it fails. */
export interface Files {
  /** Kept until the app is removed. No trailing slash. On iOS the path changes with app updates. */
  DOCUMENT_DIR: string;
  /** The system may empty it. No trailing slash. */
  CACHE_DIR: string;
  fileExists(location: FileLocation): Promise<boolean>;
  /** The folder's own entries, in no particular order. A missing folder is empty. */
  listFolder(path: string): Promise<FileEntry[]>;
  readFile(location: FileLocation): Promise<Uint8Array<ArrayBuffer>>;
  /** A string is written as UTF-8. */
  writeFile(path: string, content: Uint8Array | string, options?: WriteOptions): Promise<void>;
  copyFile(from: FileLocation, toPath: string, options?: WriteOptions): Promise<void>;
  moveFile(from: FileLocation, toPath: string, options?: WriteOptions): Promise<void>;
  /** Succeeds when the file is already gone. */
  deleteFile(location: FileLocation): Promise<void>;
  /** The value for `FormData.append(field, value)`. It carries the file's own name and media type. */
  fileForUpload(location: FileLocation): Promise<Blob>;
}
