/*
 * Shows one member of the team as a centred portrait above a short name and a specialty, the part
 * that the grid and the carousel share. The name is held to one line and the specialty to two,
 * which limits how tall a tile grows.
 */
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Text, VStack } from '@/design-system'
import { useT } from '../typed'
import { getMedicalAdminShortName, getMedicalAdminSpecialty } from './names'
import { Portrait } from './Portrait'

export function MedicalAdminIntro({ medicalAdmin }: { medicalAdmin: MedicalAdmin }) {
  const t = useT()
  return (
    <VStack>
      <Portrait
        medicalAdmin={medicalAdmin}
        size="size60"
        sx={{ alignSelf: 'center', marginBottom: '$px8' }}
      />
      <Text weight="medium" textAlign="center" numberOfLines={1}>
        {getMedicalAdminShortName(medicalAdmin, t)}
      </Text>
      <Text size="size14" color="grey700" textAlign="center" numberOfLines={2}>
        {getMedicalAdminSpecialty(medicalAdmin, t)}
      </Text>
    </VStack>
  )
}
