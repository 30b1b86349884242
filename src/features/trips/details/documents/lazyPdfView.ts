import { lazyOverlay } from '../../../../navigation/lazyScreen';

export const PdfView = lazyOverlay(() => import('../../../../platform/pdf/PdfView'));
