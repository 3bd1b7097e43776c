import { isSameId, type Id } from '@/api-sdk/core'
import { HStack, Icon, TabList, type Tab, type TabListProps } from '@/design-system'
import { useT } from '../typed'
import { tellApart } from './tellApart'

interface FamilyMember {
  id: Id
  type: string
  user: { id: Id; firstName?: string | null; birthDate?: string | null }
}

interface Props<Dependent> {
  currentUser: { id: Id }
  dependents: readonly Dependent[]
  currentSelectedTab: { id: Id } | undefined
  onDependentChange(dependent: Dependent): void
  onAddDependentPress?(): void
  addDependentEnabled?: boolean
  variant?: TabListProps<Tab>['variant']
}

/** The family as tabs. Only the holder of the policy is offered to add somebody. */
export function UserProfileDependentsBar<Dependent extends FamilyMember>({
  currentUser,
  dependents,
  currentSelectedTab,
  onDependentChange,
  onAddDependentPress,
  addDependentEnabled = true,
  variant,
}: Props<Dependent>) {
  const t = useT()
  const own = dependents.find(({ user }) => isSameId(user.id, currentUser.id))
  const names = tellApart(
    dependents.map(({ user }) => user),
    ({ firstName }) => firstName ?? '',
  )
  return (
    <HStack sx={{ alignItems: 'center' }}>
      <TabList
        aria-label={t('commonMobile:familyBar.label')}
        items={dependents.map((dependent, index) => ({ title: names[index] ?? '', dependent }))}
        selectedIndex={dependents.findIndex(({ id }) => isSameId(id, currentSelectedTab?.id))}
        onPress={(_, { dependent }) => onDependentChange(dependent)}
        variant={variant}
        style={{ flex: 1 }}
      />
      {addDependentEnabled && own?.type === 'primary' && onAddDependentPress ? (
        <Icon
          visual="RoundedPlus"
          variant="action300"
          aria-label={t('commonMobile:familyBar.add')}
          onPress={() => onAddDependentPress()}
          sx={{ marginHorizontal: '$px16' }}
        />
      ) : null}
    </HStack>
  )
}
