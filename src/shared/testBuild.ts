/** Whether a build with this bundle id may unlock the debug screen. */
export const allowsDebugMode = (bundleId: string) => /\.demo|(test|beta|tni)$/.test(bundleId);
