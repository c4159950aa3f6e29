import { useState } from 'react';
import type { Mission } from '@/rewards/rules/missions';
import { ZTImage } from '@/ui/components/ZTImage';

/** The picture above the checklist. It comes from the first mission whose picture can be loaded. */
export const CheckListMissionsBanner = ({ missions = [] }: { missions?: readonly Mission[] }) => {
  const [position, setPosition] = useState(0);
  const uri = missions[position]?.checkListMissionBanner;
  if (!uri) return null;
  return (
    <ZTImage
      key={position}
      source={{ uri }}
      customStyles={banner}
      resizeMode="cover"
      onError={() => setPosition(Math.min(position + 1, missions.length - 1))}
    />
  );
};

const banner = { width: '100%', height: 90, borderRadius: 12 } as const;
