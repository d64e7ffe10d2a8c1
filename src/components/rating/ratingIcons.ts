import type { IconTable } from '../../icons';

export const ratingIcons = {
  star: {
    tag: 'path',
    attributes: {
      fill: '#9B9B9B',
      'fill-rule': 'evenodd',
      d: 'M20.086 0l5.888 12.954L40 14.51l-10.39 9.672L32.382 38l-12.467-6.908L7.619 38l2.77-13.99L0 14.51l14.198-1.729z',
    },
    children: '',
    extent: '0 0 40 38',
  },
} satisfies IconTable;
