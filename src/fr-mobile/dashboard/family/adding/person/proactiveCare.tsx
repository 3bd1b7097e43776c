import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Box, Emoji, HStack, List, Text, VStack } from '@/design-system'
import { formatStringList } from '@/foundation/strings'
import { isNewborn } from '../../../../identity/family'
import { useT } from '../../../../typed'

const TEXTS = 'app:proactiveCareConsentDescription'
const MOST_NAMES = 3

export const ProactiveCareConsentVisualType = { All: 1, Dentist: 2, Pediatrician: 3, Ophtalmo: 4 } as const
type Visual = (typeof ProactiveCareConsentVisualType)[keyof typeof ProactiveCareConsentVisualType]

const EMOJIS = { dentist: '🦷', pediatrician: '🩺', ophtalmo: '👓' }
const REMINDERS: Record<Visual, (keyof typeof EMOJIS)[]> = {
  1: ['dentist', 'pediatrician', 'ophtalmo'],
  2: ['dentist'],
  3: ['pediatrician'],
  4: ['ophtalmo'],
}

/** Examples of the reminders, drawn as a phone shows them. */
export function ProactiveCareConsentVisual({
  visual = ProactiveCareConsentVisualType.All,
}: {
  visual?: Visual
}) {
  const t = useT()
  return (
    <VStack aria-hidden gap="$px8" sx={{ padding: '$px24', borderRadius: 16, backgroundColor: 'action100' }}>
      {REMINDERS[visual].map((kind) => (
        <HStack
          key={kind}
          gap="$px12"
          sx={{ padding: '$px12', borderRadius: 12, alignItems: 'center', backgroundColor: 'white' }}
        >
          <Emoji visual={EMOJIS[kind]} size={28} />
          <Box sx={{ flex: 1 }}>
            <Text size="size14" weight="medium">
              Kivo
            </Text>
            <Text size="size14">{t(`${TEXTS}.example.${kind}`)}</Text>
          </Box>
        </HStack>
      ))}
    </VStack>
  )
}

type Person = Partial<Pick<Beneficiary, 'type' | 'firstName' | 'birthDate'>>

function audienceOf(children: Person[]) {
  if (!children.length) return 'default'
  if (children.every(({ birthDate = null }) => isNewborn({ birthDate }))) return 'newborn'
  return children.length > 1 ? 'multiChild' : 'singleChild'
}

export function ProactiveCareConsentDescription({ beneficiaries }: { beneficiaries: Person[] }) {
  const t = useT()
  const children = beneficiaries.filter(({ type }) => type === 'child')
  const childrenFirstNames =
    children.length > MOST_NAMES
      ? t(`${TEXTS}.placeholder.children`, { number: children.length })
      : formatStringList(children.flatMap(({ firstName }) => firstName ?? []))

  return (
    <Box>
      <List.Header title={t(`${TEXTS}.body.header.first`)} />
      <Text size="size14">
        {t(`${TEXTS}.body.paragraph.first.${audienceOf(children)}`, { childrenFirstNames })}
      </Text>
      <List.Header title={t(`${TEXTS}.body.header.second`)} />
      <Text size="size14">{t(`${TEXTS}.body.paragraph.second`)}</Text>
    </Box>
  )
}
