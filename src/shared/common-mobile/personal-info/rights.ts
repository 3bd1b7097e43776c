/** The holder of the policy edits everybody, a partner their own record, and a child nothing. Takes two kinds of people. */
export const mayEditPerson = (viewer: string, viewed: string) =>
  viewer === 'primary' || (viewer === 'partner' && viewed === 'partner')
