/*
 * Renders a divider, a heading and one action that opens the Intercom composer, with a first
 * message ready when the cover has a name.
 */
import { Action, Divider, Heading, VStack } from '@/design-system'
import { useDisplayIntercom } from '../../support/useDisplayIntercom'
import { useT } from '../../typed'

/** The way to support at the end of the cover's pages. `coverageName` begins the member's message. */
export function Footer({ coverageName }: { coverageName?: string }) {
  const t = useT()
  const { displayIntercomComposer } = useDisplayIntercom()
  // Without a name this stays undefined, so the composer gets no text rather than a template with
  // a gap where the name belongs.
  const message = coverageName && t('app:contactUs.coverageQuestionMessageTemplate', { coverageName })
  return (
    <VStack gap="$px16" sx={{ marginTop: '$px24' }}>
      <Divider />
      <Heading variant="sm" marginBottom={0}>
        {t('app:contactUs.title')}
      </Heading>
      <Action
        title={t('app:contactUs.questionAboutYourCoverage')}
        subtitle={t('app:contactUs.cta')}
        decorProps={{ type: 'plimsy', visual: 'plimsy', color: 'indigo' }}
        onPress={() => displayIntercomComposer(message)}
      />
    </VStack>
  )
}
