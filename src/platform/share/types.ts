import type { FileLocation } from '../files/types';

/** A file to share as `name`, which includes the extension. `type` is its media type. */
export type OutgoingFile = { name: string; type: string } & (
  { location: FileLocation } | { content: Uint8Array | string }
);

/** Closing the sheet without sharing is no failure. Other failures reject. */
export interface Share {
  shareText(text: { message: string; url?: string }): Promise<void>;
  /** Does nothing for an empty list. With `showAppsToView`, Android also offers apps that only open the file. */
  shareFiles(files: OutgoingFile[], options?: { showAppsToView?: boolean }): Promise<void>;
  /** Android puts the file in this folder of "Download". iOS opens the share sheet, which offers to save to Files. */
  saveToDownloads(file: OutgoingFile, folder: string): Promise<void>;
}
