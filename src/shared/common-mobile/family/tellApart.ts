interface Someone {
  birthDate?: string | null
}

/** What a choice of people calls each. The year of birth tells a parent from a child of the same name. */
export function tellApart<Person extends Someone>(
  people: readonly Person[],
  nameOf: (one: Person) => string,
) {
  const names = people.map(nameOf)
  return people.map(({ birthDate }, index) => {
    const name = names[index] ?? ''
    const isUnique = names.indexOf(name) === names.lastIndexOf(name)
    return isUnique || !birthDate ? name : `${name} (${birthDate.slice(0, 4)})`
  })
}
