import { useRef } from 'react';
import type { ScreenProps } from '@/core/feature';
import { CodeReader } from '@/scanner/components/reader/CodeReader';
import { customerTexts as texts } from '@/storetools/customerTexts';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const codeTypes = ['qr', 'ean13', 'ean8', 'upc_a', 'upc_e', 'code128', 'code39'] as const;

/** Reads one code, and gives it to the screen that opened the scanner. */
const SukiCodeScanner = ({ route: { params }, navigation }: ScreenProps<'SukiCodeScanner'>) => {
  const isRead = useRef(false);
  const onCodeRead = (code: string) => {
    if (isRead.current) return;
    isRead.current = true;
    navigation.goBack();
    params.setBarcode?.(code);
  };
  return (
    <SimpleTemplate showCartButton={false}>
      <CodeReader onCodeRead={onCodeRead} codeTypes={codeTypes} hint={texts.MOVE_THE_CAMERA_SLIGHTLY} />
    </SimpleTemplate>
  );
};

export default SukiCodeScanner;
