import { Box, EmptyPlaceholder, ListItem, Screen, Text, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useT } from '../../../typed'
import { useMedicineSearch } from './useMedicineSearch'

export default function ReimbursedMedicinesListScreen() {
  const t = useT()
  const { text, type, medicines, hasFailed, retry } = useMedicineSearch()
  const title = t('frShared:reimbursedMedicines.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        <Screen.Title title={title} />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <SearchInput
            placeholder={t('frShared:reimbursedMedicines.placeholder')}
            value={text}
            onChangeText={type}
            onPressCancel={() => type('')}
          />
          <Box role="status" aria-live="polite">
            {hasFailed && (
              <IncompleteNotice message={t('frShared:reimbursedMedicines.failed')} onRetry={retry} />
            )}
            {medicines?.length === 0 && (
              <EmptyPlaceholder
                icon={{ visual: 'Pill' }}
                title={t('frShared:reimbursedMedicines.paragraph.noResults')}
              />
            )}
            {medicines?.length ? (
              <Text color="grey700">{t('frShared:reimbursedMedicines.paragraph.default')}</Text>
            ) : null}
          </Box>
          <Box>
            {medicines?.map(({ id, name }) => (
              <ListItem
                key={id}
                size="md"
                title={name}
                decorProps={{ type: 'icon', visual: 'Pill', size: 'size32', variant: 'grey500' }}
                optionProps={{
                  type: 'colored_tag',
                  color: 'positive',
                  children: t('frShared:reimbursedMedicines.keyword.reimbursed'),
                }}
              />
            ))}
          </Box>
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
