/*
 * Shows the team under tabs, one for everybody and one for each specialty present. categoriesOf
 * makes the groups, the selected name picks one of them, and its members go to the list below. The
 * selection comes from the specialty prop until a tab is pressed.
 */
import { useMemo, useState } from 'react'
import type { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import { TabList, VStack } from '@/design-system'
import { useT } from '../typed'
import { categoriesOf, type Category } from './categories'
import { MedicalAdminsList, type MedicalAdminsListProps } from './MedicalAdminsList'

/**
 * A new specialty does not compile until it has a title here.
 */
const titles = {
  all: 'medicalChat:introScreen.allSpecialties',
  general_practitioner: 'medicalChat:hpProfile.specialties.generalPractitioner.male_plural',
  psychologist: 'medicalChat:hpProfile.specialties.psychologist.male_plural',
  dietitian: 'medicalChat:hpProfile.specialties.dietitian.male_plural',
  physiotherapist: 'medicalChat:hpProfile.specialties.physiotherapist.male_plural',
  optician: 'medicalChat:hpProfile.specialties.optician.male_plural',
  kivo_admin: 'medicalChat:hpProfile.specialties.kivoAdmin.male_plural',
} as const satisfies Record<Category, string>

interface Props extends MedicalAdminsListProps {
  /** The tab that is selected until the member presses another. */
  specialty?: MedicalAdminSpecialty
}

export function MedicalAdminsWithCategories({ medicalAdmins, onMedicalAdminPress, specialty }: Props) {
  const t = useT()
  const tabs = useMemo(
    () => categoriesOf(medicalAdmins).map((category) => ({ ...category, title: t(titles[category.name]) })),
    [medicalAdmins, t],
  )
  // By its name, since a refresh may add a tab before it.
  const [pressed, setPressed] = useState<{ name: Category; inPlaceOf?: Category }>()
  // A press counts only for the specialty it was made under. Pressing dietitian while the prop is
  // psychologist shows dietitians, but if the prop then becomes optician, the stored psychologist
  // no longer matches and optician is selected.
  const selected = pressed && pressed.inPlaceOf === specialty ? pressed.name : (specialty ?? 'all')
  // This is -1 when nobody has the selected specialty, as it then has no tab, and the list below
  // gets an empty array.
  const index = tabs.findIndex(({ name }) => name === selected)

  return (
    <VStack gap="$px12">
      <TabList
        variant="secondary"
        aria-label={t('medicalChat:introScreen.specialties')}
        items={tabs}
        selectedIndex={index}
        onPress={(_, { name }) => setPressed({ name, inPlaceOf: specialty })}
      />
      <MedicalAdminsList
        medicalAdmins={tabs[index]?.members ?? []}
        onMedicalAdminPress={onMedicalAdminPress}
      />
    </VStack>
  )
}
