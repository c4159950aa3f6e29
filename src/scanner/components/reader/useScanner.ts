import { useEffect, useRef, useState } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { QRTypes } from '@/contract/scanner';
import type { ScreenProps } from '@/core/feature';
import { identifyCode } from '@/scanner/requests/codes';
import { kindOfCode } from '@/scanner/rules/readCode';
import {
  type CodeEntry,
  type CodeRefusal,
  codeTypes,
  InActiveFeatureFlagStatusProps,
  InvalidQRModalProps,
} from '@/scanner/rules/scanQRConstants';
import { tellFailure } from '@/services/requests/tellFailure';
import { followCode, followPromo, type ScannedCode } from './followCode';
import { reportEntryLeft, reportPromoSent, reportRefusal, reportRefusalClosed } from './scannerEvents';

/** The scanner pauses for this many milliseconds after each code, so that it doesn't read the same code again. */
const rest = 1500;

type Followed = Awaited<ReturnType<typeof followCode>>;

/** Checks scanned or typed codes, one at a time. The first accepted code replaces the scanner with the next screen. */
export const useScanner = ({ navigation, route: { params } }: ScreenProps<'ScanQRCode'>) => {
  const qrUseCase = params.qrUseCase || undefined;
  const [startTime] = useState(() => params.startTime ?? getCurrentTime());
  const [isChecking, setChecking] = useState(false);
  const [refusal, setRefusal] = useState<CodeRefusal>();
  /** The kind of code that is being typed, while its sheet is open. */
  const [entry, setEntry] = useState<CodeEntry>();
  const [isError, setError] = useState(false);

  const current = useRef<object>(undefined);
  const restsUntil = useRef(0);
  const stop = () => {
    current.current = undefined;
    restsUntil.current = Date.now() + rest;
    setChecking(false);
  };
  useEffect(
    () => () => {
      current.current = undefined;
    },
    [],
  );

  const refuse = (why: CodeRefusal) => {
    const isInvalid = why === InvalidQRModalProps;
    setError(isInvalid);
    // If the sheet for typed codes is open, it shows this error, so no pop-up is needed.
    if (isInvalid && entry) return;
    reportRefusal(why);
    setEntry(undefined);
    setRefusal(why);
  };

  /** Checks a code. If the owner has left the scanner, the answer is ignored. */
  const check = async (follow: () => Promise<Followed>) => {
    if (current.current) return;
    const own = {};
    current.current = own;
    setChecking(true);
    setError(false);
    const isWaitedFor = () => current.current === own && navigation.isFocused();
    try {
      const followed = await follow();
      if (!isWaitedFor()) return;
      if ('open' in followed) followed.open(navigation);
      else refuse(followed.refusal);
    } catch (error) {
      if (isWaitedFor()) tellFailure(error);
    } finally {
      if (current.current === own) stop();
    }
  };

  const followFor = (use: string | undefined, code: string) => {
    const scan: ScannedCode = { code, fromHome: !qrUseCase, startTime };
    check(async () => followCode(use ?? (await identifyCode(code)), scan));
  };

  const onCodeRead = (code: string) => {
    const isResting = Date.now() < restsUntil.current;
    if (isResting || current.current || refusal || entry) return;
    followFor(qrUseCase ?? kindOfCode(code), code);
  };

  const onCodeTyped = (code: string, id: string) => {
    if (id !== codeTypes.PROMO_SCAN) return followFor(QRTypes.SCAN_TO_PAY, code);
    reportPromoSent();
    check(() => followPromo({ code }));
  };

  const onTryAgain = () => {
    reportRefusalClosed(refusal);
    restsUntil.current = Date.now() + rest;
    setError(false);
    setEntry(undefined);
    setRefusal(undefined);
    if (refusal === InActiveFeatureFlagStatusProps) navigation.goBack();
  };

  const closeEntry = () => {
    reportEntryLeft();
    stop();
    setError(false);
    setEntry(undefined);
  };

  return {
    qrUseCase,
    isChecking,
    refusal,
    entry,
    isError,
    onCodeRead,
    onCodeTyped,
    onTryAgain,
    closeEntry,
    openEntry: setEntry,
    stopChecking: stop,
  };
};
