export { useFontSizeMultiplier } from '@/shared/useFontSizeMultiplier';
export { useAccessibilityFocus } from '@/shared/hooks/useAccessibilityFocus';
export { useActiveEffect } from '@/shared/hooks/useActiveEffect';
export { useBoolean } from '@/shared/hooks/useBoolean';
export { useLocation } from '@/shared/hooks/useLocation';
export { useErrorHandlingRedux } from './useErrorHandlingRedux';
export { useLinking } from './useLinking';
export { useMessageAction } from './useMessageAction';
