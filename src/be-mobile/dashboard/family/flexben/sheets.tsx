/*
 * Holds the sheets of the linking overview: one to select a person for a free cover, one to remove
 * a person, and one to report what was sent. The first two write to the shared assignments
 * themselves, so the overview needs no callback with the result. The caller owns the visibility
 * and only hears that a sheet wants to close.
 */
import type { FlexbenLinkingEntry, LinkedDependent } from '@/api-sdk/be/records/linking'
import { BottomSheet, Button, ListItem, Paragraph } from '@/design-system'
import { fullNameOf } from '@/foundation/strings'
import { useOpen, useT } from '../../../typed'
import { formattedCoverageTitle, getlistEmoji } from './CoverageLinkingList'
import { categoryOf, isAssigned, slotOf } from './entries'
import { useFlexbenDependentLinkingState } from './useFlexbenDependentLinkingState'

const SELECTION = 'app:flexben.dependentSelectionBottomSheetModal'
const REMOVAL = 'app:flexben.dependentRemoveBottomSheetModal'
const SUCCESS = 'app:flexben.dependentLinkingSuccessBottomSheetModal'

interface SheetProps {
  visible: boolean
  onClose(): void
}

type SelectionProps = SheetProps & { entry: FlexbenLinkingEntry; dependents: LinkedDependent[] }

/**
 * The choice is stored by kind of cover, so it fills the first free entry of that kind. With two
 * free adult covers of one module, pressing the second still fills the first.
 */
export function DependentSelectionBottomSheetModal({ entry, dependents, ...sheet }: SelectionProps) {
  const t = useT()
  const open = useOpen()
  // Read from the shared state and not from the props, so whoever has just been assigned shows as
  // taken.
  const { entries, assign } = useFlexbenDependentLinkingState()
  const { category } = entry
  // Builds a press handler that closes the sheet before it acts, so the sheet isn't left open over
  // the screen for adding a person.
  const closeAnd = (action?: () => void) => () => {
    sheet.onClose()
    action?.()
  }
  return (
    <BottomSheet.Modal
      {...sheet}
      closeButton="close"
      title={t(`${SELECTION}.title`, { coverage: formattedCoverageTitle(entry.coverage, t) })}
    >
      {dependents
        .filter((dependent) => categoryOf(dependent) === category)
        .map((dependent) => {
          // Somebody who has a cover stays in the list, but disabled. Assigning them again would
          // change nothing, as withPerson gives nobody two entries.
          const isTaken = isAssigned(entries, dependent)
          return (
            <ListItem
              key={dependent.enrollmentId}
              decorProps={getlistEmoji({ dependent, category })}
              title={fullNameOf(dependent)}
              subtitle={isTaken ? t(`${SELECTION}.ctaAssign`) : undefined}
              variant={isTaken ? 'disabled' : 'default'}
              onPress={closeAnd(() => assign(slotOf(entry), dependent))}
            />
          )
        })}
      <ListItem
        decorProps={{ type: 'icon', visual: 'RoundedPlus', color: 'action' }}
        title={t(`${SELECTION}.ctaAdd.${category}`)}
        variant="action"
        hideCaret
        onPress={closeAnd(open('AddFlexbenDependentHome', slotOf(entry)))}
      />
    </BottomSheet.Modal>
  )
}

type RemovalProps = SheetProps & { entry: FlexbenLinkingEntry; person: LinkedDependent }

/**
 * The person comes as a separate prop because the entry's own dependent may be null by its type.
 */
export function DependentRemoveBottomSheetModal({ entry, person, ...sheet }: RemovalProps) {
  const t = useT()
  const { unassign } = useFlexbenDependentLinkingState()
  const coverage = formattedCoverageTitle(entry.coverage, t)

  function remove() {
    // Frees the entry that holds this person. For the primary member it would change nothing,
    // since their entry is fixed.
    unassign(person)
    sheet.onClose()
  }

  return (
    <BottomSheet.Modal
      {...sheet}
      closeButton="close"
      title={t(`${REMOVAL}.title`, { fullName: fullNameOf(person), coverage })}
    >
      <BottomSheet.Actions>
        <Button onPress={remove}>{t(`${REMOVAL}.cta.yes`)}</Button>
        <Button variant="secondary" onPress={sheet.onClose}>
          {t(`${REMOVAL}.cta.cancel`)}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}

type SuccessProps = SheetProps & { entries: FlexbenLinkingEntry[] }

/**
 * Works from the entries that were sent, not from the shared assignments, which may be emptied
 * once the plan is linked.
 */
export function DependentLinkingSuccessBottomSheetModal({ entries, ...sheet }: SuccessProps) {
  const t = useT()
  // Free entries and the member's own add nothing to the list.
  const people = entries.flatMap(({ dependent }) =>
    dependent && dependent.type !== 'primary' ? dependent : [],
  )
  // Somebody with neither id was typed in as a new person; one of the two is enough to count as
  // existing. If Els has user id 3 and An has no ids, An is created and Els is linked.
  const created = people.filter(({ userId, enrollmentId }) => !userId && !enrollmentId)
  // Compares the objects themselves, so everybody lands in exactly one of the two lists, even with
  // equal names.
  const linked = people.filter((person) => !created.includes(person))
  const names = (list: LinkedDependent[]) => ({
    dependentsName: list.map(({ firstName }) => firstName).join(', '),
    count: list.length,
  })
  return (
    <BottomSheet.Modal {...sheet} closeButton="close" emojis={['🎉']} title={t(`${SUCCESS}.title`)}>
      {created.length > 0 && (
        <Paragraph size="size16">{t(`${SUCCESS}.content.dependentsCreated`, names(created))}</Paragraph>
      )}
      {linked.length > 0 && (
        <Paragraph size="size16">{t(`${SUCCESS}.content.existingDependentsLinked`, names(linked))}</Paragraph>
      )}
      <BottomSheet.Actions>
        <Button onPress={sheet.onClose}>{t(`${SUCCESS}.ctaClose`)}</Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
