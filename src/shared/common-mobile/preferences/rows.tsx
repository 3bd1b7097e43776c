import { ListItem } from '@/design-system'
import { alerts } from '@/platform/alerts'
import { errorReports } from '@/platform/errorReports'
import { Logger } from '@/foundation/logger'
import { useLocale } from '@/foundation/texts'
import { useCountry } from '../country/CountryProvider'
import { Flag } from '../country/Flag'
import { LanguageCode } from '../language/LanguageList'

// These rows read the same in every language: whoever has landed in the wrong one must still find them.

export function CountryPreferenceItem({ onPress }: { onPress(): void }) {
  const component = <Flag country={useCountry().country} />
  return <ListItem title="Pays / Country" decorProps={{ type: 'custom', component }} onPress={onPress} />
}

export function LanguagePreferenceItem({ onPress }: { onPress(): void }) {
  const component = <LanguageCode locale={useLocale()} />
  return <ListItem title="Langue / Language" decorProps={{ type: 'custom', component }} onPress={onPress} />
}

export const ImpersonationPreferenceItem = ({ onPress }: { onPress(): void }) => (
  <ListItem
    title="Impersonate"
    decorProps={{ type: 'emoji', visual: '📱', size: 'size24' }}
    onPress={onPress}
  />
)

function throwTestError() {
  throw new Error('Explicitly thrown test error')
}

const chooseTestError = () =>
  alerts.choose({
    title: 'Error testing',
    options: [
      { text: 'Trigger `error` of `Logger`', onPress: () => Logger.error('Explicitly logged test error') },
      { text: 'Trigger `throw new Error`', onPress: throwTestError },
      { text: 'Trigger a native crash', onPress: () => errorReports.nativeCrash() },
    ],
    cancelText: 'Cancel',
  })

/** Lets staff check that each kind of error reaches the monitoring. */
export const ErrorTestingPreferenceItem = () => (
  <ListItem
    title="Error testing"
    decorProps={{ type: 'emoji', visual: '💥', size: 'size24' }}
    onPress={chooseTestError}
  />
)
