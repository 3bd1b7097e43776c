/** @jest-environment jsdom */
import { holdPage, shownParts } from './holdPage'

/** As ModalProvider and a dialog put them into the page. */
function part(id: string, content = '') {
  const element = Object.assign(document.createElement('div'), { id })
  // Without content the element matches `:empty`, and shownParts leaves it out.
  if (content) element.append(content)
  document.body.append(element)
  return element
}

test('a dialog lies above what was open before it, and below what opens from it', () => {
  const [page, modal, sidebar] = [part('page', 'Claims'), part('fullscreen-modal'), part('sidebar-modal')]
  const reachable = () => [page, modal, dialog, sidebar].filter(({ inert }) => !inert).map(({ id }) => id)

  // Only the page has content yet, so it alone lies below the modal. The empty sidebar part stays
  // reachable.
  const closeModal = holdPage(modal, shownParts())
  modal.append('Sign up')
  // Comes after the modal's list was taken, so it isn't in it and counts as opened from the modal.
  const dialog = part('dialog', 'Leave?')
  expect(reachable()).toEqual(['fullscreen-modal', 'dialog', 'sidebar-modal'])

  // Page, modal and dialog are all filled by now, so all three go below the sidebar.
  const closeSidebar = holdPage(sidebar, shownParts())
  expect(reachable()).toEqual(['sidebar-modal'])
  closeSidebar()
  expect(reachable()).toEqual(['fullscreen-modal', 'dialog', 'sidebar-modal'])
  closeModal()
  expect(reachable()).toHaveLength(4)
})
