/*
 * Checks the upload state through its actions: what survives when a server record meets a held
 * upload, how the two flows differ, and which address is picked for a size.
 */
import { ENTITIES_NORMALIZED } from '../../entitiesNormalized';
import { entitiesAfter } from '../entitiesAfter';
import { getSource } from './getSource';
import { toUpload } from './UploadModel';

/**
 * An upload as `createUpload` leaves it, still under its device path.
 */
const created = [
  'UPLOAD_CREATED_OPTIMISTIC_LEGACY',
  { name: 'a', path: 'local', pending: true, persisted: false },
] as const;
const paths = { newPath: 'stored', oldPath: 'local' };

it('keeps the copy of the device until the server has prepared its own', () => {
  const { uploads } = entitiesAfter([
    created,
    ['UPLOAD_UPLOADED_LEGACY', { ...paths, source: 'data:,a' }],
    ['UPLOADS_MORPH_SET', { morph: 'MESSAGE/1', paths: ['stored'] }],
    [
      ENTITIES_NORMALIZED,
      { uploads: { stored: { morphs: ['MESSAGE/2'], path: 'stored', urls: { source: 'https' } } } },
    ],
  ]).toJS();
  // The server's owner comes first and the held one is added. `persisted` and `urls` stay as held,
  // although the record brought an address of its own.
  expect(uploads).toEqual({
    stored: {
      morphs: ['MESSAGE/2', 'MESSAGE/1'],
      path: 'stored',
      pending: false,
      persisted: false,
      urls: { source: 'data:,a' },
    },
  });
});

it('shows an attachment from the server at once, and goes when it is removed', () => {
  const uploaded = ['UPLOAD_UPLOADED', { ...paths, urls: { source: 'https' } }] as const;
  const state = entitiesAfter([created, uploaded]);
  // No persisted action was needed, unlike in the legacy flow.
  expect(state.get('uploads').get('stored')?.toJS()).toMatchObject({ persisted: true, urls: { source: 'https' } });
  // Starts from the state reached above, so the removal meets a stored upload.
  expect(entitiesAfter([['UPLOADS_REMOVED_LEGACY', { paths: ['stored'] }]], state).get('uploads').size).toBe(0);
});

it('has an address for each size, the original where a size is missing', () => {
  // Without a variant the medium size is asked for; 'xl' is missing here and falls back to the
  // source.
  const upload = toUpload({ urls: { m: 'medium', source: 'original' } });
  expect([getSource(upload), getSource(upload, 'xl')]).toEqual(['medium', 'original']);
  // Neither an absent upload nor a bare path has addresses to look in.
  expect([getSource(undefined), getSource('uploads/picture.jpg')]).toEqual([undefined, undefined]);
});
