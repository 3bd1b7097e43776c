import { useState, type ReactNode } from 'react'
import { Accordion, Text, VStack } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../typed'
import { ReimbursementsTutoModal } from '../ReimbursementsTutoModal'

export function ReimbursementProcedure({ children }: { children: ReactNode }) {
  const t = useT()
  const [showsTutorial, setShowsTutorial] = useState(false)
  return (
    <>
      <Accordion isOpen title={t('app:coverage.reimbursementProcedure.title')}>
        <VStack gap="$px12">
          {children}
          <Text>
            <InlineLink onPress={() => setShowsTutorial(true)}>
              {t('app:coverage.reimbursementProcedure.learnMore')}
            </InlineLink>
          </Text>
        </VStack>
      </Accordion>
      <ReimbursementsTutoModal visible={showsTutorial} onClose={() => setShowsTutorial(false)} />
    </>
  )
}
