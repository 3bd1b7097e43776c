/*
 * Shows the team as a row that scrolls sideways, each tile reporting its member's id when pressed.
 * A last tile with an arrow can follow them, and it scrolls along with the rest.
 */
import { ScrollView } from 'react-native'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { BaseText, Box, Icon, PressArea } from '@/design-system'
import { MedicalAdminIntro } from './MedicalAdminIntro'

interface Props {
  medicalAdmins: MedicalAdmin[]
  onMedicalAdminPress(id: string): void
  /** Together they give a last tile that leads on. */
  seeMoreLabel?: string
  /**
   * This alone decides whether the last tile appears: a label without it shows nothing, and
   * without a label the tile has just its arrow.
   */
  onSeeMorePress?(): void
}

export function RemoteDoctorCarousel(props: Props) {
  const { medicalAdmins, onMedicalAdminPress, seeMoreLabel, onSeeMorePress } = props
  // The padding sits on the content and not on the scroll view, so tiles can slide right up to the
  // screen's edges.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 16, paddingHorizontal: 16 }}
    >
      {medicalAdmins.map((one) => (
        <PressArea key={one.id} onPress={() => onMedicalAdminPress(one.id)} sx={{ minWidth: 80 }}>
          <MedicalAdminIntro medicalAdmin={one} />
        </PressArea>
      ))}
      {onSeeMorePress && (
        <PressArea
          onPress={onSeeMorePress}
          sx={{ minWidth: 64, gap: '$px16', alignItems: 'center', justifyContent: 'center' }}
        >
          <Box sx={{ padding: '$px8', borderRadius: 16, borderWidth: 1, borderColor: 'grey200' }}>
            <Icon visual="ArrowRight" color="action500" />
          </Box>
          <BaseText size="size12" color="grey700" align="center">
            {seeMoreLabel}
          </BaseText>
        </PressArea>
      )}
    </ScrollView>
  )
}
