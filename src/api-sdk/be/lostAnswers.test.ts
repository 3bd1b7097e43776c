import { loseAnswers } from '@test/lostAnswers'
import { withLocalServer } from '@test/server'
import { useUpgradeDependentsCoverageMutation } from './cover'
import { useAddDependentMutation, useRemoveDependentMutation } from './family'
import { useArchiveReimbursementRequestMutation } from './reimbursementRequests'

const server = withLocalServer()
const family = '/users/2101/dependents'
const mila = { type: 'child', gender: 'F', firstName: 'Mila', lastName: 'Benali', birthDate: '2024-03-08' }

loseAnswers(server, 2101, {
  'a child is insured': {
    use: useAddDependentMutation,
    sent: mila,
    request: `POST ${family}`,
    held: [family, [{}, {}, {}, {}, { user: { firstName: 'Mila' } }]],
  },
  'a child leaves the cover': {
    use: useRemoveDependentMutation,
    sent: { dependentUserId: 2104 },
    request: 'POST /users/2101/remove_dependent',
    held: [family, [{}, {}, {}]],
  },
  'the family’s cover becomes wider': {
    use: useUpgradeDependentsCoverageMutation,
    sent: { coverageModuleName: 'plus' },
    request: 'POST /dependents/upgrade',
    held: ['/users/2101/contract_info', { dependentCoverageModule: { name: 'plus' } }],
  },
  'a claim is archived': {
    use: useArchiveReimbursementRequestMutation,
    sent: { userId: 2101, reimbursementRequestId: 3501 },
    request: 'POST /users/2101/reimbursement_request/3501/archive',
    held: ['/reimbursement_request/3501', { isArchived: true }],
  },
})
