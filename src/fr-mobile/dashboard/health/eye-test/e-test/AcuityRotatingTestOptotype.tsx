import { View } from 'react-native'
import type { AcuityOptotypeDirectionEnum } from '@/api-sdk/fr/eyecare'
import { Path, Svg } from '@/platform/Svg'
import { convertImageSizeFromCmToPixel } from '../camera-distance/physicalSize'
import { getDegreesFromDirection } from './directions'

/** The frame is the same for every size: one centimetre on the glass. */
export const ACUITY_ROTATING_E_OPTOTYPE_IMAGE_SIZE = convertImageSizeFromCmToPixel(1, 1)

/** In centimetres: at three metres they ask for 5/10, 8/10 and 10/10. */
const heights = [0.87, 0.55, 0.44]

interface Props {
  direction: AcuityOptotypeDirectionEnum
  size: number
  /** Of the frame, in place of its centimetre. */
  width?: number
  label: string
}

/** Five by five units, each line and each gap one unit thick. */
export function AcuityRotatingTestOptotype({ direction, size, width, label }: Props) {
  const frame = width ? { width, height: width } : ACUITY_ROTATING_E_OPTOTYPE_IMAGE_SIZE
  const height = frame.height * (heights[size - 1] ?? 0)
  return (
    <View
      role="img"
      accessible
      aria-label={label}
      style={{
        ...frame,
        alignItems: 'center',
        justifyContent: 'center',
        transform: [{ rotate: getDegreesFromDirection(direction) }],
      }}
    >
      <Svg aria-hidden width={height} height={height} viewBox="0 0 5 5">
        <Path d="M0 0h5v1H1v1h4v1H1v1h4v1H0z" fill="black" />
      </Svg>
    </View>
  )
}
