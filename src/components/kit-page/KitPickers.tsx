/*
 * Shows date pickers, a multiselect, a seat grid, photo uploads and a markdown textarea, followed
 * by buttons that open dialogs. The pickers are controlled: each change handler stores the new
 * value, and the next render passes it back. The dialogs work differently, as plain function calls
 * made on tap, so what they need, such as intl and the menu's anchor, is prepared during render
 * and handed over. Their results are not used here.
 */
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { ButtonFull } from '../buttons/ButtonFull';
import { alertConfirmation, alertError, alertSuccess } from '../feedback/alerts';
import { openListDialog } from '../feedback/openListDialog';
import { openMenuAnchored } from '../feedback/openMenuAnchored';
import { share } from '../feedback/share';
import { InputAccessoryViewMarkdown } from '../inputs/InputAccessoryViewMarkdown';
import { TextareaWithKeyboardAccessory } from '../inputs/TextareaWithKeyboardAccessory';
import { ListItemDatePicker } from '../list-items/ListItemDatePicker';
import { ListItemDateTimePicker } from '../list-items/ListItemDateTimePicker';
import { openImages } from '../media/openImages';
import { PhotoUpload } from '../media/PhotoUpload';
import { UserPhotoUploadWithPlaceholder } from '../media/UserPhotoUploadWithPlaceholder';
import { usePhotoField } from '../media/usePhotoField';
import { CalendarDateBar } from '../pickers/CalendarDateBar';
import { Multiselect } from '../pickers/Multiselect';
import { SeatsGrid } from '../pickers/SeatsGrid';
import { SectionGroup } from '../sections/SectionGroup';
import { ignore, KitSection, otherPhoto, photo as photoUrl } from './KitSection';

/**
 * The title doubles as the id, so 'Linden Labs' can serve as a selected id in the Multiselect and
 * in the list dialog, where the id is also the label. Titles must therefore stay unique.
 */
const companies = ['Northlight Studio', 'Harbour & Sons', 'Linden Labs'].map((title) => ({ id: title, title }));
/**
 * The crop is 2:1, and imageMaxWidth equals the crop width; change them together.
 */
const config = { cropperPhotoHeight: 800, cropperPhotoWidth: 1600, cropping: true, imageMaxWidth: 1600 };
/**
 * The crop is square, and a radius as large as its side rounds it to a full circle.
 */
const portrait = { cropperBorderRadiusWeb: 800, cropperPhotoHeight: 800, cropperPhotoWidth: 800, cropping: true };

export function KitPickers() {
  const intl = useIntl();
  // One state feeds both the date bar and the Day row, so a change in either moves the other.
  const [day, setDay] = useState({ day: 13, month: 9, year: 2026 });
  // Date.UTC counts months from zero, so 9 is October: this is 15:00 UTC on 13 October 2026. In
  // America/New_York, four hours behind UTC on that day, it is 11:00.
  const [instant, setInstant] = useState(Date.UTC(2026, 9, 13, 15));
  // Holds ids. The select callback delivers the whole new list, which replaces this one instead of
  // being merged into it.
  const [selected, setSelected] = useState(['Linden Labs']);
  // A string, because it is compared with the seat ids by ===. With '3', seat 3 alone is checked;
  // after a tap that reports '4', seat 4 is. Seat 5 is the one marked as taken.
  const [seat, setSeat] = useState('3');
  const [text, setText] = useState('The *kitchen* is on the second floor.');
  // Points at the View around the Menu button. That View sets collapsable to false, because
  // Android may otherwise flatten a wrapper that draws nothing, leaving no native view to anchor
  // to. The ref object itself is passed on tap, by which time the View is mounted.
  const menu = useRef<View>(null);
  // This local name is why the imported sample picture is renamed to photoUrl. The hook's result
  // goes whole to PhotoUpload.
  const photo = usePhotoField({ config, onChange: ignore, owner: { of: 'room' }, waitFor: ignore });
  // The textarea's inputAccessoryViewID and the nativeID of InputAccessoryViewMarkdown must be the
  // same string, here "kit", or the toolbar is not tied to the field.
  return (
    <KitSection title="Pickers, photos and dialogs">
      <CalendarDateBar date={day} onDateChange={setDay} todayLabel="Today" />
      <SectionGroup header="Dates">
        <ListItemDatePicker date={day} isBorderBottom label="Day" onChange={setDay} />
        <ListItemDateTimePicker
          date={instant}
          iconLeftNameAndroid="access-time"
          label="Starts"
          onChange={setInstant}
          timezoneId="America/New_York"
        />
      </SectionGroup>
      <SectionGroup header="Companies">
        <Multiselect
          items={companies}
          itemsIdsSelected={selected}
          labelEmpty="No companies selected."
          labelSelectNative="Select"
          labelTitle="Select Companies"
          onItemSelect={({ itemsIdsSelected }) => setSelected(itemsIdsSelected)}
        />
        <Multiselect
          isDisabled
          items={companies}
          itemsIdsSelected={[]}
          labelEmpty="No companies selected."
          labelSelectNative="Select"
          labelTitle="Select Companies"
          onItemSelect={ignore}
        />
      </SectionGroup>
      <SectionGroup contentIsPadding header="Seats">
        <SeatsGrid
          onSeatTap={({ id }) => setSeat(id)}
          seats={['1', '2', '3', '4', '5', '6', '7', '8'].map((id) => ({
            id,
            isChecked: id === seat,
            isTaken: id === '5',
            number: Number(id),
          }))}
        />
      </SectionGroup>
      <PhotoUpload photo={photo} />
      <UserPhotoUploadWithPlaceholder
        buttonDeleteLabel="Delete Photo"
        imagePickerConfig={portrait}
        isDisabled={false}
        onPhotoDeleteTap={ignore}
        onPhotoUploadTap={ignore}
        userFullName="Ines Moreau"
      />
      <SectionGroup header="Guide">
        <TextareaWithKeyboardAccessory
          inputAccessoryViewID="kit"
          label="Description"
          onChange={setText}
          onMediaUpload={(_, insert) => insert('![](picture)')}
          value={text}
        />
      </SectionGroup>
      <InputAccessoryViewMarkdown nativeID="kit" />
      <SectionGroup header="Dialogs">
        <ButtonFull
          isBorderBottom
          label="Error"
          onTap={() => alertError({ text: 'No internet connection.', title: 'Error' })}
        />
        <ButtonFull
          isBorderBottom
          label="Confirmation"
          onTap={() =>
            alertConfirmation({
              buttonNoLabel: 'Cancel',
              buttonYesLabel: 'OK',
              text: 'All its bookings will be cancelled.',
              title: 'Delete Room',
            })
          }
        />
        <ButtonFull isBorderBottom label="Toast" onTap={() => alertSuccess({ text: 'Item deleted.' })} />
        <ButtonFull
          isBorderBottom
          label="List"
          onTap={() =>
            openListDialog({
              items: companies.map(({ id }) => ({ id, label: id })),
              labelNegative: 'Cancel',
              selected: 'Linden Labs',
              title: 'Company',
            })
          }
        />
        <View collapsable={false} ref={menu}>
          <ButtonFull
            isBorderBottom
            label="Menu"
            onTap={() => openMenuAnchored({ anchor: menu, intl, labels: ['Edit', 'Delete', 'Cancel Event'] })}
          />
        </View>
        <ButtonFull
          isBorderBottom
          label="Pictures"
          onTap={() => openImages({ media: [{ url: photoUrl }, { url: otherPhoto }], selectedIndex: 1 })}
        />
        <ButtonFull label="Share" onTap={() => share({ text: 'Hey, check out this event.' })} />
      </SectionGroup>
    </KitSection>
  );
}
