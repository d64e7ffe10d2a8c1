import { useState } from 'react';

import { getCurrent } from '../../core/clock';
import { conf } from '../../core/editions';
import { Banner } from '../banners/Banner';
import { BannerStopper } from '../banners/BannerStopper';
import { BannerTime } from '../banners/BannerTime';
import { BannerTimer } from '../banners/BannerTimer';
import { RectangleBanner } from '../banners/RectangleBanner';
import { SquareBanner } from '../banners/SquareBanner';
import { Piece } from './Piece';
import { useSamples } from './samples';

const MINUTE = 60_000;

export function BannerPieces() {
  const words = useSamples();
  const [now] = useState(() => getCurrent().getTime());
  return (
    <>
      <Piece name="BannerTime, BannerTimer, BannerStopper" style={{ gap: 12, marginHorizontal: -20 }}>
        <BannerTime content={words.status} selectedLanguage={words.language} />
        <BannerTimer content={words.time} until={now + 20 * MINUTE} />
        <BannerTimer content={words.time} until={now + MINUTE} />
        <BannerStopper content={words.status} start={now - 5 * MINUTE} />
      </Piece>
      <Piece name="Banner, RectangleBanner, SquareBanner" style={{ gap: 12 }}>
        <Banner text={words.status} />
        <RectangleBanner text={words.street} />
        <SquareBanner title={words.kept} backgroundColor={conf.colors.button} />
      </Piece>
    </>
  );
}
