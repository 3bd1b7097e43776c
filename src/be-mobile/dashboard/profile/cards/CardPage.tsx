import type { ComponentProps, ReactNode } from 'react'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { Alert, Emoji, HeadingNext, VStack } from '@/design-system'
import { fullNameOf } from '@/foundation/strings'
import { useT } from '../../../typed'
import { NetworkLogo } from './NetworkLogo'

interface Props extends Pick<ComponentProps<typeof NetworkLogo>, 'network'> {
  dependent: BeDependent
  /** How the card is used. */
  help: ReactNode
  children: ReactNode
}

export function CardPage({ network, dependent, help, children }: Props) {
  const t = useT()
  return (
    <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingVertical: '$px32' }}>
      <VStack gap="$px16" sx={{ alignItems: 'center' }}>
        <NetworkLogo network={network} isLarge />
        <HeadingNext level="h1" size="md" color="positive700" sx={{ textAlign: 'center' }}>
          {fullNameOf(dependent.user)}
        </HeadingNext>
        {children}
      </VStack>
      <Alert
        variant="informative"
        icon={<Emoji visual="🤔" />}
        title={t('app:cards.helpTitle')}
        description={help}
      />
    </VStack>
  )
}
