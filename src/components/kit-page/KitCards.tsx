/*
 * Shows grid tiles, cards, a loading placeholder, a desk booking, a small table and pictures with
 * sample content. KitCards reads the window width and hands it to the grid cells, while KitTable
 * keeps the sorting state for its two headers. Taps on the tiles, cards and the table row lead to
 * ignore, so sorting is the only thing here that reacts through state.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ButtonDeskBooking } from '../buttons/ButtonDeskBooking';
import { ButtonImageTextLarge } from '../buttons/ButtonImageTextLarge';
import { ButtonImageTextSmall } from '../buttons/ButtonImageTextSmall';
import { ButtonsGridCellSmallWrapper, ButtonsGridCellWrapper, ButtonsGridWrapper } from '../buttons/ButtonsGridWrapper';
import { CardFilledAndroid, CardWrapper } from '../layout/CardWrapper';
import { CenterRowWrapper } from '../layout/CenterRowWrapper';
import { ListItemLoader } from '../list-items/ListItemLoader';
import { TableCell, TableCellColumn, TableCellHeader } from '../lists/TableCell';
import { TableHead, TableRow } from '../lists/TableRow';
import { MediaPreview } from '../media/MediaPreview';
import { RecordPicture } from '../media/RecordPicture';
import { UserPhotoWithMarginVertical } from '../media/UserPhoto';
import { SectionPlaceholderWrapper } from '../sections/SectionPlaceholderWrapper';
import { TextUniversalTitle } from '../sections/SectionTitle';
import { StyledText } from '../texts/StyledText';
import { TextUniversalMedium } from '../texts/TextUniversalMedium';
import { ignore, KitSection, longLabel, photo } from './KitSection';

/**
 * The same margin under one prop per platform; both grids spread it, so a change here moves them
 * together.
 */
const gridMargin = { styleMarginAndroid: '8px 12px', styleMarginIOS: '8px 12px', styleMarginWeb: '8px 12px' };
/**
 * Each title is also the key of its tile and must be unique. The shared long label stands among
 * the short ones to show how a tile copes with it beside them.
 */
const titles = ['Yoga Class', 'Massage', longLabel];

/**
 * Has a single row, so sorting changes what the headers are told and leaves the content as it is.
 */
function KitTable() {
  // The column has to equal the column prop of one of the headers, as both get this same object to
  // compare with their own.
  const [sortBy, setSortBy] = useState({ column: 'name', order: 'asc' });
  // The order flips on each tap, whichever header it comes from: from name 'asc', a tap on Plan
  // gives plan 'desc', and a second tap there gives plan 'asc'.
  const sort = (column: string) => setSortBy({ column, order: sortBy.order === 'asc' ? 'desc' : 'asc' });
  // Headers and cells are laid out separately, so their widths have to agree, here 50% each, and
  // the second column is set at the end in both, or the columns won't line up.
  return (
    <>
      <TableHead>
        <TableCellHeader column="name" onSortByTap={sort} sortBy={sortBy} styleWidth="50%">
          Name
        </TableCellHeader>
        <TableCellHeader column="plan" isAtEnd onSortByTap={sort} sortBy={sortBy} styleWidth="50%">
          Plan
        </TableCellHeader>
      </TableHead>
      <View style={{ height: 72 }}>
        <TableRow label="Clara Rossi" onTap={ignore}>
          <TableCell styleWidth="50%">
            <StyledText material="textAppearanceBodyMedium">Clara Rossi</StyledText>
          </TableCell>
          <TableCell isAtEnd styleWidth="50%">
            <TableCellColumn>
              <StyledText material="textAppearanceBodyMedium">Team Studio</StyledText>
              <StyledText material="textAppearanceBodySmall">€180.00</StyledText>
            </TableCellColumn>
          </TableCell>
        </TableRow>
      </View>
    </>
  );
}

export function KitCards() {
  // The hook renders the page again when the window is resized or the device is turned, so the
  // cells get the new width at once.
  const { width } = useWindowDimensions();
  return (
    <KitSection title="Cards, tiles and tables">
      <ButtonsGridWrapper {...gridMargin}>
        {titles.map((title) => (
          <ButtonsGridCellSmallWrapper key={title} screenWidth={width}>
            <ButtonImageTextSmall onTap={ignore} style={{ margin: 4 }} subtitle="€12.00" title={title} />
          </ButtonsGridCellSmallWrapper>
        ))}
      </ButtonsGridWrapper>
      <ButtonsGridWrapper {...gridMargin}>
        <ButtonsGridCellWrapper screenWidth={width}>
          <ButtonImageTextLarge
            imageUrl={photo}
            onTap={ignore}
            style={{ margin: 4 }}
            subtitle="Every Tuesday"
            title="Breakfast"
          />
        </ButtonsGridCellWrapper>
        <ButtonsGridCellWrapper screenWidth={width}>
          <CardWrapper onTap={ignore} style={{ margin: 4 }}>
            <RecordPicture id="linden" />
            <View style={{ padding: 16 }}>
              <StyledText material="textAppearanceTitleMedium">{longLabel}</StyledText>
            </View>
          </CardWrapper>
        </ButtonsGridCellWrapper>
      </ButtonsGridWrapper>
      <CardFilledAndroid style={{ marginHorizontal: 16, paddingVertical: 12 }}>
        <TextUniversalMedium>The kitchen is closed today.</TextUniversalMedium>
      </CardFilledAndroid>
      <SectionPlaceholderWrapper>
        <ListItemLoader styleHeight={120} />
      </SectionPlaceholderWrapper>
      <ButtonDeskBooking dateStart="2026-10-13" line1Text="Window Desk" line2Text="Seat 4" onTap={ignore} />
      <KitTable />
      <CenterRowWrapper>
        <UserPhotoWithMarginVertical label="Ines Moreau" url={photo} />
      </CenterRowWrapper>
      <TextUniversalTitle label="Ines Moreau" noMarginTop />
      <CenterRowWrapper>
        <MediaPreview styleHeight={120} styleWidth={240} url={photo} />
      </CenterRowWrapper>
    </KitSection>
  );
}
