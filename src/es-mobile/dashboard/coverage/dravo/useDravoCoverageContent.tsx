import type { ReactNode } from 'react'
import { Box, Button, ListItem, Text } from '@/design-system'
import { links } from '@/platform/links'
import { useOpen, useT } from '../../../typed'
import { TravelAssistanceBlock } from '../travel/TravelAssistanceBlock'

export interface DravoCoverageItem {
  key: string
  icon: string
  title: string
  subtitle?: string
  description: ReactNode
  /** The share in percent and the yearly limit in euros, or else free and unlimited. Without either, the contract tells. */
  prices?: { coverage: number; limit: number } | 'free'
  howItWorks?: ReactNode
  howToBook?: ReactNode
}

const TEXTS = 'app:coverage.dravo'

const DIRECTORIES = { Doctoralia: 'https://www.doctoralia.es', TopDoctors: 'https://www.topdoctors.es' }

type ItemKey = 'wellness' | 'optics' | 'teleconsultation' | 'dental_cleaning' | 'travel_assistance'

/** What "kivo_dravo" covers. It is the same for every member, so the app knows it without asking. */
export function useDravoCoverageContent(): DravoCoverageItem[] {
  const t = useT()
  const openTeleconsultation = useOpen()('Teleconsultation')
  const item = (key: ItemKey, icon: string) => ({
    key,
    icon,
    title: t(`${TEXTS}.${key}.title`),
    subtitle: t(`${TEXTS}.${key}.subtitle`),
    description: <Text>{t(`${TEXTS}.${key}.description`)}</Text>,
  })
  const payThenSend = <Text>{t(`${TEXTS}.payThenSend`)}</Text>

  return [
    {
      ...item('wellness', '🧘'),
      prices: { coverage: 80, limit: 300 },
      howItWorks: payThenSend,
      howToBook: <Directories />,
    },
    {
      ...item('optics', '👓'),
      prices: { coverage: 50, limit: 100 },
      howItWorks: <Text>{t(`${TEXTS}.optics.howItWorks`)}</Text>,
    },
    {
      ...item('teleconsultation', '📱'),
      prices: 'free',
      howToBook: <Button onPress={openTeleconsultation}>{t(`${TEXTS}.teleconsultation.open`)}</Button>,
    },
    { ...item('dental_cleaning', '🦷'), prices: { coverage: 100, limit: 60 }, howItWorks: payThenSend },
    { ...item('travel_assistance', '🌎'), howItWorks: <TravelAssistanceBlock /> },
  ]
}

function Directories() {
  const t = useT()
  return (
    <Box>
      <Text>{t(`${TEXTS}.wellness.howToBook`)}</Text>
      {Object.entries(DIRECTORIES).map(([name, address]) => (
        <ListItem
          key={name}
          role="link"
          title={name}
          decorProps={{ type: 'icon', visual: 'World', variant: 'green-to-blue', size: 'size32' }}
          onPress={() => links.open(address)}
        />
      ))}
    </Box>
  )
}
