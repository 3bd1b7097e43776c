import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import type { ContentImage } from '@/api-sdk/content/values'
import { Box, screenHorizontalPadding } from '@/design-system'
import { RoundedView } from '@/shared/common-mobile/screens/RoundedView'
import { DatoImage } from '@/shared/health-content/DatoImage'
import type { HealthProgram } from '../program/HealthProgram'

/** The editors' picture over a card's whole width. The card's white rises into it as a shallow arc. */
export function PictureCover({ image, height }: { image: ContentImage; height: number }) {
  const { width } = useWindowDimensions()
  return (
    <RoundedView direction="top" roundedHeight={16}>
      <DatoImage
        image={image}
        width="100%"
        height={height}
        containerWidth={width - 2 * screenHorizontalPadding}
      />
    </RoundedView>
  )
}

/** A tinted field for a programme's icon or an emoji. */
export const TintedCover = ({ children }: { children: ReactNode }) => (
  <RoundedView direction="top" roundedHeight={16}>
    <Box sx={{ alignItems: 'center', paddingVertical: '$px24', backgroundColor: '$indigo50' }}>
      {children}
    </Box>
  </RoundedView>
)

export const IconCover = ({ icon, size }: { icon: ContentImage; size: number }) => (
  <TintedCover>
    <DatoImage image={icon} width={size} height={size} contentFit="contain" showBlurHash={false} />
  </TintedCover>
)

/** Invites to a programme by the editors' picture, or else by the programme's icon. */
export const StartCover = ({ program }: { program: HealthProgram }) =>
  program.startCardCoverPicture ? (
    <PictureCover image={program.startCardCoverPicture} height={150} />
  ) : (
    <IconCover icon={program.icon} size={48} />
  )
