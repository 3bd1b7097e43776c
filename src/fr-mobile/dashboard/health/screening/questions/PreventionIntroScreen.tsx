/*
 * Shows the page before the survey: three sample notifications, a title, a paragraph and, for a
 * member with young children, a sentence that names them. The children are narrowed down from the
 * beneficiaries query to a list of first names. The page does not wait for that query, so it can
 * be read and left before the family is known. The button calls what `useGoOn` returned, and no
 * next route is named here.
 */
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { Box, Button, Emoji, HeadingNext, Screen, Text, VStack } from '@/design-system'
import { Shield } from '@/features/programs/frame/Shield'
import { formatStringList } from '@/foundation/strings'
import { getNonEndedNorCancelledBeneficiaries, isUnderAgeOf } from '../../../../identity/family'
import { FakeNotification } from '../../../../notifications/permission/FakeNotification'
import { getOwnChildren } from '../../../../policy/ownChildren'
import { useT } from '../../../../typed'
import { useGoOn } from '../useGoOn'

/** Opens the survey: its first questions tell which check-ups are due. */
export default function PreventionIntroScreen() {
  const t = useT()
  const goOn = useGoOn()
  const userId = useCurrentUserId()
  // The query's data may still be undefined at this point. Nothing below may depend on the family
  // being there, which is why the sentence about the children has a condition of its own.
  const family = listedSoFar(useBeneficiariesQuery(userId).data)
  // Keeps the member's own children, drops those whose cover the helper rules out, then applies
  // the age limit of 16. A person without a first name becomes an empty array, which `flatMap`
  // leaves out. Two children of whom one has no name therefore give one entry, and `count` below
  // agrees with the names that are listed.
  const children = getNonEndedNorCancelledBeneficiaries(getOwnChildren(family, userId))
    .filter((person) => isUnderAgeOf(person, 16))
    .flatMap(({ firstName }) => firstName || [])

  // The notifications are decoration, hence hidden from screen readers. Their stack grows into
  // whatever height is left, which pushes the text and the button to the bottom, while a small
  // screen can still scroll. The opposite margins of 30 and -30 move the third notification to the
  // right without making it narrower.
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="pink-to-blue-header" height={400} initialTime={5000} />
      <Screen.Nav backgroundColor="transparent" leftItem={<Screen.BackButton />} />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <VStack
          aria-hidden
          gap="$px16"
          sx={{ flexGrow: 1, justifyContent: 'center', paddingHorizontal: '$px12', paddingVertical: '$px12' }}
        >
          <FakeNotification
            size="medium"
            oneLinerHint
            icon={<Emoji visual="👁" size="size32" />}
            content={t('app:lifestyleScreeningPreventionIntroScreen.notification.first')}
          />
          <FakeNotification
            size="large"
            oneLinerHint
            icon={<Emoji visual="🦷" size="size32" />}
            content={t('app:lifestyleScreeningPreventionIntroScreen.notification.second')}
          />
          <Box sx={{ marginLeft: 30, marginRight: -30 }}>
            <FakeNotification
              size="small"
              oneLinerHint
              icon={<Emoji visual="💉" size="size32" />}
              content={t('app:lifestyleScreeningPreventionIntroScreen.notification.third')}
            />
          </Box>
        </VStack>
        <Box sx={{ minHeight: 200, paddingHorizontal: '$px16', gap: '$px8' }}>
          <HeadingNext level="h1" size="md">
            {t('app:lifestyleScreeningPreventionIntroScreen.title')}
          </HeadingNext>
          <Text color="grey800">{t('app:lifestyleScreeningPreventionIntroScreen.paragraph')}</Text>
          {children.length > 0 && (
            <Text color="grey800">
              {t('app:lifestyleScreeningPreventionIntroScreen.paragraphChildren', {
                count: children.length,
                childrenNames: formatStringList(children),
              })}
            </Text>
          )}
        </Box>
        <Box sx={{ marginTop: 28, paddingHorizontal: '$px16', paddingBottom: '$px16' }}>
          <Shield>
            <Button size="lg" onPress={goOn}>
              {t('app:lifestyleScreeningPreventionIntroScreen.cta')}
            </Button>
          </Shield>
        </Box>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
