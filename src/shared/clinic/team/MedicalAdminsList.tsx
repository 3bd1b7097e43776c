/*
 * Lays the team out as a wrapping grid of cards and reports the id of the one that is pressed.
 */
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Box, Card } from '@/design-system'
import { MedicalAdminIntro } from './MedicalAdminIntro'

export interface MedicalAdminsListProps {
  medicalAdmins: readonly MedicalAdmin[]
  /**
   * Left out, it gives the cards no press handler at all, not one that does nothing.
   */
  onMedicalAdminPress?(medicalAdminId: string): void
}

/** Two to a row. It brings the screen's side margins with it. */
export function MedicalAdminsList({ medicalAdmins, onMedicalAdminPress }: MedicalAdminsListProps) {
  // The row's 12 and the 4 around each card put the cards 16 from the screen's edge and 8 apart.
  return (
    <Box sx={{ flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: '$px12', paddingBottom: '$px24' }}>
      {medicalAdmins.map((medicalAdmin) => (
        <Box key={medicalAdmin.id} sx={{ width: '50%', padding: '$px4' }}>
          <Card
            paddingHorizontal={8}
            onPress={onMedicalAdminPress && (() => onMedicalAdminPress(medicalAdmin.id))}
          >
            <MedicalAdminIntro medicalAdmin={medicalAdmin} />
          </Card>
        </Box>
      ))}
    </Box>
  )
}
