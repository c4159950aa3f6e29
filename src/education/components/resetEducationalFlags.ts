import { sessionOperations } from '@/core/session';

/** Ends the introduction, so that the signed-in screens open. */
export const resetEducationalFlags = () => {
  sessionOperations.setShowEducationalScreens(false);
  sessionOperations.setIsTovraAccountQRLoginES(false);
};
