/*
 * Lists the reasons for a space, each as an illustration beside a title and subtitle. A reason of
 * type 'hp' looks for a matching member of the medical team and shows that person's portrait, the
 * others show an icon. Both kinds end in the same row layout.
 */
import type { ReactNode } from 'react'
import { KivoFrApps } from '@/api-sdk/core'
import { Box, HStack, Icon, Text, VStack } from '@/design-system'
import { isIconNameValid } from '@/design-system/icon/iconNames'
import { portraitUri } from '@/shared/clinic/portraitUri'
import { getMedicalAdminName, getMedicalAdminSpecialty } from '@/shared/clinic/team/names'
import { Portrait } from '@/shared/clinic/team/Portrait'
import { useMedicalTeam } from '@/shared/clinic/team/useMedicalTeam'
import { useT as useClinicT } from '@/shared/clinic/typed'
import type { SpaceOffer } from './spaceOffers'

/**
 * Taken from the content's own type, so it follows both the generic and the programme content.
 */
type Reason = SpaceOffer['content']['valueProps'][number]

/** What speaks for a space, in the editors' words. */
export const ValueProps = ({ space, content }: Pick<SpaceOffer, 'space' | 'content'>) => (
  <VStack gap="$px16">
    {content.valueProps.map((valueProp, index) =>
      valueProp.valuePropType === 'hp' ? (
        <ValuePropHp
          key={index}
          valueProp={valueProp}
          specialties={space.medicalAdminSpecialties.map(({ value }) => value)}
        />
      ) : (
        <ValuePropGeneric key={index} valueProp={valueProp} />
      ),
    )}
  </VStack>
)

interface ValuePropProps extends Pick<Reason, 'title' | 'subtitle'> {
  illustration: ReactNode
}

/**
 * An empty or missing text draws no element, so a row with one text has no blank line.
 */
const ValueProp = ({ title, subtitle, illustration }: ValuePropProps) => (
  <HStack gap="$px12" sx={{ alignItems: 'center' }}>
    <Box sx={{ width: 40, height: 40, alignItems: 'center', justifyContent: 'center' }}>{illustration}</Box>
    <VStack sx={{ flex: 1 }}>
      {title ? <Text weight="medium">{title}</Text> : null}
      {subtitle ? (
        <Text size="size14" color="grey800">
          {subtitle}
        </Text>
      ) : null}
    </VStack>
  </HStack>
)

/**
 * A name that the icon set doesn't know falls back to a fixed icon, so a mistyped one still draws
 * something.
 */
const ValuePropGeneric = ({ valueProp: { icon, ...texts } }: { valueProp: Reason }) => (
  <ValueProp
    {...texts}
    illustration={
      <Icon visual={isIconNameValid(icon) ? icon : 'KivoPlimsyHey'} size="size32" color="grey800" />
    }
  />
)

interface ValuePropHpProps {
  valueProp: Reason
  /**
   * Values of the space's specialties, compared exactly with a professional's medicalSpecialty.
   */
  specialties: readonly string[]
}

/** Somebody of the medical team who helps with it. The editors may leave the words to us. */
function ValuePropHp({ valueProp: { title, subtitle }, specialties }: ValuePropHpProps) {
  const t = useClinicT()
  // The first in the team's order who has both a portrait and one of the specialties. Somebody who
  // matches but has no portrait is passed over.
  const professional = useMedicalTeam(KivoFrApps.KivoInsurance).data?.find(
    (one) => portraitUri(one) && specialties.includes(one.medicalSpecialty),
  )
  // Also the case while the team loads or when it fails without data: the row is left out, and
  // appears once somebody is found.
  if (!professional) return null
  return (
    <ValueProp
      title={title || getMedicalAdminName(professional, t)}
      subtitle={subtitle || getMedicalAdminSpecialty(professional, t)}
      illustration={<Portrait medicalAdmin={professional} />}
    />
  )
}
