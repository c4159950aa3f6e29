import { createTexts } from '@/core/texts';

export const BARCODE_SCANNER = createTexts({
  DEFAULT_LOADING_MESSAGE: ['Binubuksan ang camera…', 'Opening the camera…'],
  SCAN_INSTRUCTIONS: ['Itapat ang code sa loob ng kahon', 'Hold the code inside the box'],
  MARKER_TITLE: ['Itapat dito ang code', 'Hold the code here'],
  PERMISSION_TITLE: ['Kailangan ang camera', 'The camera is needed'],
  PERMISSION_MESSAGE: ['Payagan ito para ma-scan ang code.', 'Allow it to scan the code.'],
});
