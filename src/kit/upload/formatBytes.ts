const units = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

/** A human-readable file size: 1536 gives "1.5 KB". */
export function formatBytes(bytes?: number, decimals = 2) {
  if (bytes === undefined) return undefined;
  if (bytes === 0) return '0 Bytes';
  const unit = Math.floor(Math.log(bytes) / Math.log(1024));
  const factor = 10 ** Math.max(0, decimals);
  return `${Math.round((bytes / 1024 ** unit) * factor) / factor} ${units[unit]}`;
}
