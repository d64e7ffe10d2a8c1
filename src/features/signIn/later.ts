/** What follows a login belongs to features that sign in again themselves: loaded when needed, so no circle arises. */
export async function afterLoginFeatures() {
  const [account, credit, map, payments, radar] = await Promise.all([
    import('../account'),
    import('../credit'),
    import('../map'),
    import('../payments'),
    import('../radar'),
  ]);
  return { ...account, ...credit, ...map, ...payments, ...radar };
}

export type AfterLoginFeatures = Awaited<ReturnType<typeof afterLoginFeatures>>;
