/*
 * Shows attachments, images, profile pictures and ratings, including pictures that can't load and
 * an upload that is still pending. One list of uploads in state feeds both attachment layouts, so
 * a removal in either or a newly picked file changes the two together. The remaining examples are
 * fixed and keep no state here.
 */
import { fromJS } from 'immutable';
import { useState } from 'react';
import type { SelectedFile } from '../../model/entities/uploads/pickedFiles';
import type { UploadRecord } from '../../model/slices/meRecord';
import { PrimaryButton } from '../buttons/buttons';
import { Row } from '../layout/boxes';
import { Attachment } from '../media/Attachment';
import { AttachmentsListItem } from '../media/AttachmentsListItem';
import { Image } from '../media/Image';
import { ProfilePicture } from '../media/ProfilePicture';
import { MerchantReviews } from '../ratings/MerchantReviews';
import { Rating } from '../ratings/Rating';
import { TranslatedBody } from '../typography/translatedTexts';
import { FileSelect } from '../uploads/FileSelect';
import { Specimen } from './Specimen';

/**
 * Held in the code as a data URI, so the examples that use it need no network request. The shorter
 * 'data:image/png,' used elsewhere has the same type but no image data, so it can't be decoded.
 */
const picture =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAMAAAADCAMAAABh9kWNAAAAG1BMVEWR2eBIv8wnSWT8nX73vixm5qK+yND5XCgA1mR7rxAkAAAAFElEQVR42mNgYGRiYGZhZWBj5wAAAJYAJbPkyycAAAAASUVORK5CYII=';

/**
 * Reshapes a picked file into the kind of record the lists read: type and name come from the file,
 * and source moves one level down, to urls.source.
 */
const toUpload = ({ file, path, source }: SelectedFile) =>
  fromJS({ mimeType: file.type, name: file.name, path, urls: { source } }) as unknown as UploadRecord;

/**
 * Each path must be unique, since both lists use it as the React key. The last entry is pending
 * and has no urls at all, so whatever reads a source must cope with its absence. Converting entry
 * by entry keeps the list a plain array of Immutable records, which the filter and spread below
 * rely on.
 */
const examples = [
  { mimeType: 'image/png', name: 'bagno.png', path: 'a', urls: { source: picture } },
  { mimeType: 'image/png', name: 'manca.png', path: 'b', urls: { source: 'data:image/png,' } },
  { mimeType: 'application/pdf', name: 'carta-di-identità.pdf', path: 'c', urls: { source: 'https://example.org' } },
  { mimeType: 'application/pdf', name: 'in-arrivo.pdf', path: 'd', pending: true },
].map((upload) => fromJS(upload) as unknown as UploadRecord);

/**
 * Each name doubles as the React key of its picture, so no two may be equal.
 */
const names = ['Blue Sky Plumbing', 'Marta Rossi', "D'Angelo", 'Élan', ''];

export const Media = () => {
  const [uploads, setUploads] = useState(examples);
  // Compares by reference, not by path, so it has to be handed the very record held in uploads. An
  // equal record built anew would match nothing and the list would stay as it was.
  const remove = (upload: UploadRecord) => setUploads(uploads.filter((other) => other !== upload));
  const rest = { category: 'merchant_gallery_images', onRemove: remove, removable: true } as const;
  // The last flag follows the current length: with four uploads the one at index 3 gets it, and
  // after a removal the one at index 2 does.
  return (
    <>
      <Specimen column title="Attachment, AttachmentsListItem, FileSelect">
        <Row flexWrap="wrap">
          {uploads.map((upload, index) => (
            <Attachment key={upload.get('path')} {...rest} attachment={upload} last={index === uploads.length - 1} />
          ))}
        </Row>
        <Row flexWrap="wrap">
          {uploads.map((upload) => (
            <AttachmentsListItem key={upload.get('path')} attachment={upload} onClick={remove} />
          ))}
        </Row>
        <FileSelect
          Button={
            <PrimaryButton>
              <TranslatedBody translationId="global.actions.uploadYourPhoto" />
            </PrimaryButton>
          }
          category="merchant_identitydocument"
          onReady={(files) => setUploads([...uploads, ...files.map(toUpload)])}
        />
      </Specimen>
      <Specimen title="Image, ProfilePicture">
        <Image alt="Prova" height={48} uri={picture} width={96} />
        <Image height={48} uri="data:image/png," width={96} withBorder />
        {[picture, 'data:image/png,'].map((uri) => (
          <Image key={uri} background height={48} resizeMode="cover" uri={uri} width={96}>
            <TranslatedBody colorName="white" translationId="global.actions.choose" />
          </Image>
        ))}
        {names.map((name) => (
          <ProfilePicture key={name} name={name} size={48} />
        ))}
        <ProfilePicture name="Large" size={96} smallSize={48} />
        <ProfilePicture image={picture} name="Picture" size={48} />
        <ProfilePicture image="data:image/png," name="Broken" size={48} />
      </Specimen>
      <Specimen column title="Rating, MerchantReviews">
        <Rating initialRate={2} size={32} />
        <MerchantReviews average={3.74} count={1} />
        <MerchantReviews average={4.2} count={12} extended={false} />
      </Specimen>
    </>
  );
};
