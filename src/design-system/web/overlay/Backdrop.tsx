import { StyleSheet } from 'react-native'
import { PressArea } from '../../press/PressArea'
import { withAlpha } from '../../tokens/colorMath'
import { colors } from '../../tokens/colors'
import { useOverlayTexts } from './texts'

interface BackdropProps {
  opacity: number
  onClose: () => void
}

/** Dims what lies below an overlay, and closes it when pressed. It follows the content, so that the keyboard begins there. */
export const Backdrop = ({ opacity, onClose }: BackdropProps) => (
  <PressArea
    aria-label={useOverlayTexts().closeModal}
    onPress={() => onClose()}
    sx={{ cursor: 'auto', outlineColor: 'white', outlineOffset: -4 }}
    style={[StyleSheet.absoluteFill, { backgroundColor: withAlpha(colors.grey900, opacity) }]}
  />
)
